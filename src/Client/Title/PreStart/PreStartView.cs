namespace VEM.Title;

public sealed class PreStartView : Component, IView
{
    /// <summary>Creates the game manager if there is none yet. The manager stays when this screen closes.</summary>
    public void CreateGameManger()
    {
        if (!SingletonComponent<GameManager>.GetInstanceEnable())
            Templates.Get("Prefab/GameManager")!.Instantiate(GameLoop.Current.Stage.Root);
    }
}
