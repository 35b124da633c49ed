namespace VEM.Title;

public sealed class PreStartView : Component, IView
{
    /// <summary>Makes the root manager; it outlives this screen, and a later visit finds it.</summary>
    public void CreateGameManger()
    {
        if (!SingletonComponent<GameManager>.GetInstanceEnable())
            Templates.Get("Prefab/GameManager")!.Instantiate(GameLoop.Current.Stage.Root);
    }
}
