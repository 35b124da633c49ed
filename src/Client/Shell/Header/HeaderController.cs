namespace VEM.Header;

public enum HeaderType
{
    First = 0,
    Other = 1,
}

public static class HeaderController
{
    static SceneObject? parent;

    public static Task<bool> Initialize(SceneObject root)
    {
        parent = root;
        return Task.FromResult(true);
    }

    public static SceneObject? GetParent() => parent;

    public static Task Show(HeaderType type, bool forced) => Task.CompletedTask;

    public static Task Hide() => Task.CompletedTask;
}
