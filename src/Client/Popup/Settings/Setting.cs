using static VEM.Core.SaveManager.Key;

namespace VEM.Popup;

/// <summary>A row of the settings popup. <see cref="PopupConfigUtility.GetConfigValue"/> reads its value.</summary>
/// <param name="Choices">The choices. If there are none, the setting is a number from 0 to 100.</param>
public sealed record Setting(SaveManager.Key Key, PopupConfigType Tab, string Name, params string[] Choices)
{
    /// <summary>
    /// All settings, in the order of their rows. Add a new one at the end of its tab, but a volume before the other settings for sound.
    /// </summary>
    public static Setting[] All { get; } =
    [
        new(BattleSpeed, PopupConfigType.Battle, "バトル速度", "× 1.0", "× 1.5", "× 2.0")
        {
            First = 1,
            Default = 1,
            Note = "戦いの進む速さです。バトル中にも変えられます。",
        },
        new(Config_NotesDetail, PopupConfigType.Battle, "ノーツ表示", "くわしく", "シンプル")
        {
            Note = "「くわしく」は属性も見せます。次のバトルから変わります。",
        },
        new(Config_Bgm, PopupConfigType.Sound, "音楽") { Default = 20, Mute = Config_Bgm_mute },
        new(Config_Se, PopupConfigType.Sound, "効果音") { Default = 60, Mute = Config_Se_mute },
        new(Config_Voice, PopupConfigType.Sound, "ボイス") { Default = 70, Mute = Config_Voice_mute },
        new(Config_BgVoice, PopupConfigType.Sound, "背景ボイス")
        {
            Default = 50,
            Mute = Config_BgVoice_mute,
            IsForAdults = true,
        },
        new(Config_HSceneSe, PopupConfigType.Sound, "背景効果音") { Default = 50, Mute = Config_HSceneSe_mute },
        new(Config_WaitVoice, PopupConfigType.Sound, "放置時のボイス", "あり", "なし")
        {
            Help = "ホーム画面で放置している際にキャラクターが\r\n喋るかどうかを設定することができます。",
        },
        new(Config_AutoText, PopupConfigType.Sound, "テキスト送り時のボイス", "止める", "続ける")
        {
            Help =
                "シナリオ再生時、テキスト送りされた際に\r\n再生されているキャラクターボイスを停止するか\r\nどうかを設定することができます。",
        },
        new(Config_Quality, PopupConfigType.Graphic, "画質", "低画質", "高画質")
        {
            Default = 1,
            Note = "高画質は、絵を細かいところまで描きます。",
            Help =
                "画質の選択が可能です。\r\n\r\n低画質…パフォーマンスを優先した設定\r\n高画質…画質を優先した設定\n"
                + "<color=#ff0000>※高画質は高性能な端末が必要となりますのでご注意ください。</color>",
        },
        new(Config_FrameRate, PopupConfigType.Graphic, "フレームレート", "30", "60")
        {
            Note = "60にすると、動きがなめらかになります。",
            Help =
                "フレームレートの選択が可能です。\r\n\r\n30設定推奨です。\r\n"
                + "<color=#ff0000>※60設定は高性能な端末が必要となりますのでご注意ください。</color>",
            Apply = () => GameManager.Existing?.gameConfig.SetFixedFrameRate(),
        },
        new(Config_AutoModePattern, PopupConfigType.Text, "オートモード", "ボイスの後", "テキストの後")
        {
            Help =
                "シナリオ再生時、オートモードの際にキャラクターボイス\r\n再生完了後に次台詞に進むかテキスト表示完了後に\r\n次台詞に進むかを設定することができます。",
        },
        new(Config_AutoSpeed, PopupConfigType.Text, "オート速度") { Default = 50 },
        new(Config_TextSpeed, PopupConfigType.Text, "テキスト速度") { Default = 50 },
        new(Config_WindowAlpha, PopupConfigType.Text, "ウィンドウの濃さ") { Default = 50 },
        new(Config_EquipAutoSell, PopupConfigType.Equip, "自動売却", "しない", "する")
        {
            Note = "クエストで手に入れた装備を、その場で売ります。",
            Help = "クエストからドロップする装備品を自動売却するか\r\nどうかを設定することができます。",
        },
    ];

    /// <summary>The stored value of the first choice.</summary>
    public int First { get; init; }

    /// <summary>The value until the player changes it.</summary>
    public int Default { get; init; }

    /// <summary>The key that stores whether a volume is muted; null for other settings.</summary>
    public SaveManager.Key? Mute { get; init; }

    /// <summary>Whether the setting is only shown if the game has the adult rating.</summary>
    public bool IsForAdults { get; init; }

    /// <summary>A line of text below the name.</summary>
    public string Note { get; init; } = "";

    /// <summary>The explanation that the button with the question mark opens. If it is empty, there is no button.</summary>
    public string Help { get; init; } = "";

    /// <summary>
    /// Called after the settings have been stored, to apply the new value. Not needed for values that are read each time they are used.
    /// </summary>
    public Action? Apply { get; init; }

    public static IEnumerable<Setting> Of(PopupConfigType tab) => All.Where(setting => setting.Tab == tab);

    public static Setting? Find(SaveManager.Key key) => Array.Find(All, setting => setting.Key == key);
}
