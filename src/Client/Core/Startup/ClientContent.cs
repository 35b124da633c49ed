namespace VEM.Core;

/// <summary>Connects the engine with the client's built-in resources and components, before anything else is done.</summary>
public static class ClientContent
{
    public static void Open(string resourcePack)
    {
        ComponentTypes.Add(typeof(ClientContent).Assembly);
        Resources.Pack = new ResourcePack(resourcePack);
        Pictures.Source = path => Resources.Load<Sprite>($"Pictures/{path}");
        Templates.Source = Resources.Load<string>;
    }

    /// <summary>Sets the main scene on the stage; the rest follows from it.</summary>
    public static SceneObject Start() =>
        (Templates.Get("Scene/Main") ?? throw new FileNotFoundException("The main scene is missing.")).Instantiate(GameLoop.Current.Stage.Root);
}
