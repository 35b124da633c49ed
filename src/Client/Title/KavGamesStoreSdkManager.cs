/*
 * Offers an entry point for store menus that opens none: OpenMenu ignores which menu is asked for
 * and reports success to the callback before it returns.
 */
namespace VEM.Title;

public enum Menu
{
    KavGamesStore = 0,
    Settings = 2,
    MyGame = 3,
    Community = 4,
    Terms = 5,
    Inquiry = 6,
    Annonucement = 7,
    KavAccountPage = 8,
    ApplicationUpdate = 9,
}

public sealed record SdkResult(bool IsSuccess);

public sealed class KavGamesStoreSdkManager : SingletonComponent<KavGamesStoreSdkManager>
{
    public void Initialize() { }

    public void OpenMenu(Menu menu, Action<SdkResult> callback) => callback(new SdkResult(true));
}
