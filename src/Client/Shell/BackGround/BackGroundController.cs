namespace VEM.BackGround;

public static class BackGroundController
{
    static SceneObject? parent;

    public static Task<bool> Initialize(SceneObject root)
    {
        parent = root;
        return Task.FromResult(true);
    }

    public static SceneObject? GetParent() => parent;

    public static Task Hide() => Task.CompletedTask;
}
