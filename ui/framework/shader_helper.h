/*
 * Changes keywords and numbers on the Renderer of an object, but only if its shader has the
 * expected name; otherwise the calls do nothing. The public methods get the renderer from
 * Material, which makes that comparison.
 */
#pragma once

#include "platform/effects.h"

namespace Game {

// Switches the shader of an object's picture, if it is the named one.
class ShaderHelper {
public:
    // Switches a keyword on, and those of the list off.
    static void EnableKeyword(Ref<SceneObject> object, const std::string& shaderName,
                              const std::string& keyword,
                              const std::vector<std::string>& keywords = {}) {
        Ref<Renderer> material = Material(object, shaderName);
        if (!material) return;
        if (!keyword.empty()) material->SetKeyword(keyword, true);
        // Switching off comes last, so a keyword that is also in the list ends up off.
        for (const std::string& other : keywords) material->SetKeyword(other, false);
    }
    static void DisableKeyword(Ref<SceneObject> object, const std::string& shaderName,
                               const std::string& keyword) {
        // The empty keyword switches nothing on, which leaves only the list of one to switch off.
        EnableKeyword(object, shaderName, "", {keyword});
    }
    static void SetInt(Ref<SceneObject> object, const std::string& shaderName,
                       const std::string& valName, int val) {
        if (auto material = Material(object, shaderName)) material->SetNumber(valName, float(val));
    }

private:
    static Ref<Renderer> Material(Ref<SceneObject> object, const std::string& shaderName) {
        // The object itself must be there; it may lack a Renderer.
        Ref<Renderer> material = object->GetComponent<Renderer>();
        return material && material->shader == shaderName ? material : nullptr;
    }
};

}
