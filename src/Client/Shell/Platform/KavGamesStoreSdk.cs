using System.Globalization;
using System.Security.Cryptography;

namespace VEM.Platform;

/// <summary>
/// A local replacement for the publishing platform. It has only one user, whose id it creates at the first sign-in and then keeps.
/// </summary>
public class KavGamesStoreSdk
{
    /// <summary>
    /// The key under which the user's id is stored. Clearing the game's cache doesn't delete it, because it belongs to the platform.
    /// </summary>
    const string ViewerKey = "KAV_VIEWER_ID";

    bool isInitialized;

    public virtual void Initialize(KavGamesStoreSdkSettings settings, Action<InitializeData> callback)
    {
        InitializeResult status = isInitialized ? InitializeResult.IsAlreadyInitialized : InitializeResult.Success;
        isInitialized = true;
        callback(new InitializeData(status));
    }

    public virtual void IsInitialized(Action<SdkResult> callback) => callback(new SdkResult(IsSuccess: true, isInitialized));

    public virtual void People(PeopleParameter parameter, Action<KavPeopleResult> callback)
    {
        string id = Viewer().ToString(CultureInfo.InvariantCulture);
        callback(new KavPeopleResult([new KavPerson(id, "プレイヤー")]));
    }

    /// <summary>Returns the user's id. The first call creates it.</summary>
    public static int Viewer()
    {
        PreferenceStore store = PreferenceStore.Main ?? throw new InvalidOperationException("There is nothing to remember a person by.");
        int id = store.GetInt(ViewerKey);
        if (id > 0)
            return id;
        id = RandomNumberGenerator.GetInt32(100_000_000, int.MaxValue);
        store.Set(ViewerKey, id);
        store.Save();
        // Wait until the id is on the disk, because the first call to the server creates an account for it. This only delays the very first
        // start.
        store.FinishSaving();
        return id;
    }

    public virtual void Inspection(InspectionParameter parameter, Action<KavInspectionResult> callback)
    {
        string id = RandomNumberGenerator.GetInt32(1, int.MaxValue).ToString(CultureInfo.InvariantCulture);
        callback(new KavInspectionResult([new KavInspectedText(id, parameter.Text)]));
    }

    /// <summary>Shows one of the platform's pages above the game.</summary>
    /// <param name="callback">Called when the player has closed the page.</param>
    public virtual void OpenMenu(Menu menu, Action<SdkResult> callback) => ShowPage(menu, callback).Forget();

    static async Task ShowPage(Menu menu, Action<SdkResult> callback)
    {
        var page = new PopupWebViewModel(PopupLayer.Third, PopupButtons.Cross);
        page.SetTitle(TitleOf(menu));
        string place = menu == Menu.Inquiry ? "contact" : $"platform/{menu}";
        page.SetURL($"{ClientSettings.Current.ServerAddress}/{place}");
        bool isOpen = false;
        Observable<IPopupData> answer = await PopupController.Show<PlatformPagePresenter>(page, immediately: false, () => isOpen = true);
        answer.Subscribe(_ => callback(new SdkResult(isOpen)));
    }

    static string TitleOf(Menu menu) =>
        menu switch
        {
            Menu.KavGamesStore => "ストア",
            Menu.MyGame => "マイゲーム",
            Menu.Community => "コミュニティ",
            Menu.Settings => "設定",
            Menu.Terms => "利用規約",
            Menu.Inquiry => "お問い合わせ",
            Menu.Annonucement => "お知らせ",
            Menu.KavAccountPage => "アカウント",
            _ => "アップデート",
        };
}
