/*
 * Applies a target to a column of rows, matching each row's position with the target. Veil and
 * Reveal touch covered rows only.
 */
namespace VEM.Equipment;

/// <summary>A column of enchantments. Those that aren't replaced are grey.</summary>
[FromTemplate]
public sealed class EnchantRowsView : Component
{
    /// <summary>The time between the starts of two rows' animations.</summary>
    static readonly TimeSpan interval = TimeSpan.FromSeconds(0.3);

    List<PopupEquipEnchantResultElementView> elementViews = [];

    public void Show(IReadOnlyList<EquipEnchantFrameSkillPairModel> frames, EnchantTarget target)
    {
        // Rows beyond the end of the list get null.
        foreach (var (index, row) in elementViews.Index())
            row.Show(frames.ElementAtOrDefault(index), isLeftOut: !target.Covers(index));
    }

    public void Veil(EnchantTarget target)
    {
        foreach (var row in elementViews.Where((_, index) => target.Covers(index)))
            row.Veil(keepsEffect: target.IsValueOnly);
    }

    public async Task Reveal(IReadOnlyList<EquipEnchantFrameSkillPairModel> frames, EnchantTarget target, CancellationToken stop)
    {
        using IDisposable? hum = GameUtility.LoopSe(Se.Gauge);
        // The turn counts covered rows only: a single target at row 2 starts at once, while among
        // all rows it starts after 0.6 seconds. The sound is disposed once every row has finished,
        // or when stop cancels the wait.
        await Task.WhenAll(elementViews.Zip(frames).Where((_, index) => target.Covers(index)).Select(InTurn));

        async Task InTurn((PopupEquipEnchantResultElementView Row, EquipEnchantFrameSkillPairModel Pair) drawn, int turn)
        {
            await Clock.Delay(interval * turn, stop);
            await drawn.Row.Reveal(drawn.Pair, stop);
        }
    }
}
