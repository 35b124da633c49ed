/*
 * Keeps the help texts as shared read-only instances, which are created once. Line breaks are part
 * of the texts, and the size has to suit their number: texts of up to three lines keep the default
 * L, while those for quality and frame rate have five lines, counting the blank one, and ask for
 * LL.
 */
namespace VEM.Popup;

/// <summary>What the help button of a setting shows.</summary>
sealed record ConfigHelp(string Title, string Text, PopupSimpleSize Size = PopupSimpleSize.L)
{
    public static ConfigHelp WaitVoice { get; } =
        new("放置時のボイス", "ホーム画面で放置している際にキャラクターが\r\n喋るかどうかを設定することができます。");

    public static ConfigHelp AutoText { get; } =
        new(
            "テキスト送り時のボイス",
            "シナリオ再生時、テキスト送りされた際に\r\n再生されているキャラクターボイスを停止するか\r\nどうかを設定することができます。"
        );

    public static ConfigHelp AutoMode { get; } =
        new(
            "オートモード",
            "シナリオ再生時、オートモードの際にキャラクターボイス\r\n再生完了後に次台詞に進むかテキスト表示完了後に\r\n次台詞に進むかを設定することができます。"
        );

    public static ConfigHelp EquipAutoSell { get; } =
        new("自動売却", "クエストからドロップする装備品を自動売却するか\r\nどうかを設定することができます。");

    /// <summary>
    /// The color tag is part of the text, so the label that shows it must interpret markup.
    /// </summary>
    public static ConfigHelp Quality { get; } =
        new(
            "画質",
            "画質の選択が可能です。\r\n\r\n低画質…パフォーマンスを優先した設定\r\n高画質…画質を優先した設定\n"
                + "<color=#ff0000>※高画質は高性能な端末が必要となりますのでご注意ください。</color>",
            PopupSimpleSize.LL
        );

    public static ConfigHelp FrameRate { get; } =
        new(
            "フレームレート",
            "フレームレートの選択が可能です。\r\n\r\n30設定推奨です。\n※PCブラウザ版は30設定固定となります。\r\n"
                + "<color=#ff0000>※60設定は高性能な端末が必要となりますのでご注意ください。</color>",
            PopupSimpleSize.LL
        );
}
