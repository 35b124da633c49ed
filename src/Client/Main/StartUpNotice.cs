namespace VEM.Main;

/// <summary>Shows that the client could not be started, and waits until the player tries again.</summary>
sealed class StartUpNotice : Component, IPointerClick
{
    readonly TaskCompletionSource touched = new();

    public static async Task Show(SceneObject parent)
    {
        SceneObject notice = Templates.Get("Prefab/Loading/StartUpNotice")!.Instantiate(parent);
        await notice.GetOrAdd<StartUpNotice>().touched.Task;
        notice.DestroyNow();
    }

    public void OnPointerClick(PointerEvent pointer) => touched.TrySetResult();
}
