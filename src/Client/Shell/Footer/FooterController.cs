namespace VEM.Footer;

public enum FooterBtnType
{
    None = -1,
    Home = 0,
    Preparation = 1,
    Quest = 2,
    Story = 3,
    Gacha = 4,
    Shop = 5,
    Max = 6,
}

public static class FooterController
{
    public static Task<bool> Initialize(SceneObject root) => Task.FromResult(true);

    public static Task Show(bool forced) => Task.CompletedTask;

    public static Task Hide() => Task.CompletedTask;
}
