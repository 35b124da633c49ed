namespace VEM.Story;

public static class AdventureController
{
    public static bool SetTransform(SceneObject parent, SceneObject firstLayer, SceneObject secondLayer) => true;
}
