#pragma once

// Adds the words with which templates give widgets and figures a life of their own;
// assets/README.md lists them. Before the first template is read.
void AddWidgetWords();
