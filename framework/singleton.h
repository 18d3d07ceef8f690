#pragma once

#include "platform/ordered_map.h"
#include "platform/scene.h"
#include "platform/text.h"

#include <utility>

namespace Tessel::Common {

class ISingleton {
public:
    virtual ~ISingleton() = default;
    virtual void Init() = 0;  // once, right after the instance was made
};

// The one T of the program, made on first use. Init already finds it under GetInstance.
template <class T>
class Singleton : public ISingleton {
public:
    static T* GetInstance() {
        if (!s_Instance) {
            s_Instance = new T;
            s_Instance->Init();
        }
        return s_Instance;
    }
    static void DestroyInstance() { delete std::exchange(s_Instance, nullptr); }

protected:
    Singleton() = default;

private:
    static inline T* s_Instance = nullptr;
};

// A component that the scene provides once. Overrides of OnCreate and OnDestroy call these.
template <class T>
class SingletonMono : public Component {
public:
    static T* GetInstance() { return s_Instance.Get(); }  // none before it is created
    static void DestroyInstance() { s_Instance = nullptr; }

    void OnCreate() override { s_Instance = static_cast<T*>(this); }
    void OnDestroy() override { DestroyInstance(); }

private:
    static inline Ref<T> s_Instance;
};

// A component that makes a scene object for itself on first use, which outlives scene changes.
template <class T>
class SingletonMonoSelfAdd : public Component {
public:
    static T* GetInstance(const std::string& objName) {
        if (s_Instance) return s_Instance.Get();
        if (s_Objs().Contains(objName)) Fail("用做单件组件的场景节点重名，请换一个节点名称");
        Ref<SceneObject> obj = s_Objs().Add(objName, SceneObject::Create(objName));
        obj->KeepAcrossScenes();
        s_Instance = obj->template AddComponent<T>();
        return s_Instance.Get();
    }
    static void DestroyInstance() { s_Instance = nullptr; }

    void OnDestroy() override {
        Ref<SceneObject> obj;
        if (s_Instance) {
            const std::string& name = s_Instance->Owner().Name();
            if (Ref<SceneObject>* found = s_Objs().Find(name)) obj = *found;
            s_Objs().Remove(name);
        }
        s_Instance = nullptr;
        SceneObject::Destroy(obj);
    }

private:
    // The scene objects made for this class, by name.
    static OrderedMap<std::string, Ref<SceneObject>>& s_Objs() {
        static auto& objs = *new OrderedMap<std::string, Ref<SceneObject>>;
        return objs;
    }
    static inline Ref<T> s_Instance;
};

}
