using System.Globalization;

namespace VEM.Equipment;

/// <summary>
/// A question that is asked before newly drawn enchantments are discarded to draw others. The player can switch it off for the rest of the
/// server's day.
/// </summary>
public sealed record EnchantCheck(SaveManager.Key Key, string Text)
{
    public static readonly EnchantCheck Lottery = new(
        SaveManager.Key.EnchantLotteryNotDisplayDate,
        "<color=#d2304c>最高ランクの効果</color>が出ています。\nこの結果を破棄して、もう一度抽選しますか？"
    );

    public static readonly EnchantCheck Continuous = new(
        SaveManager.Key.ContinuousEnchantNotDisplayDate,
        "今の結果を破棄し、素材を消費して\nもう一度抽選します。よろしいですか？"
    );

    static SaveManager Store => GameManager.Instance.SaveManager;

    /// <returns>The question to ask; null if there is none.</returns>
    public static EnchantCheck? Due(bool isBestTier, string resetDate) =>
        isBestTier && Lottery.Speaks(resetDate) ? Lottery
        : Continuous.Speaks(resetDate) ? Continuous
        : null;

    public void MuteUntil(string resetDate)
    {
        Store.SetValue(Key, resetDate);
        Store.Save();
    }

    bool Speaks(string resetDate) => Read(resetDate) != Read(Store.GetStringValue(Key));

    static DateTime Read(string text) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, out DateTime date) ? date : DateTime.MinValue;
}
