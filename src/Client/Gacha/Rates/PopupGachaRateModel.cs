namespace VEM.Gacha;

/// <summary>A gacha's rates, for one step and one band of draws at a time.</summary>
public sealed class PopupGachaRateModel(GachaRateListResultEntity rates) : ReadingPopupModel
{
    const int Column = 3;

    // Both count from 0.
    int step;
    int band;

    GachaStepByDetails[] Bands => rates.rate_list.ElementAtOrDefault(step)?.step_by_details ?? [];
    GachaCountByDetails[] Blocks => Bands.ElementAtOrDefault(band)?.count_by_details ?? [];

    public TabModel StepTab => TabModel.Of([.. rates.rate_list.Select((_, i) => $"{i + 1}STEP目")], step);
    public TabModel NumTab => TabModel.Of([.. Bands.Select(BandText)], band);

    /// <summary>In percent, the highest rarity first.</summary>
    public float[] RareRateList => [.. Blocks.Select(block => block.rarity_rate)];

    /// <summary>For each rarity a heading, and its characters side by side.</summary>
    public IEnumerable<PopupGachaSubRateListItemModel> Rows =>
        Blocks.SelectMany(block =>
            block.unit_list.Chunk(Column).Prepend([]).Select(units => new PopupGachaSubRateListItemModel(block.rarity, units))
        );

    /// <summary>A step begins with its first band.</summary>
    public void SelectStep(int index) => (step, band) = (index, 0);

    public void SelectBand(int index) => band = index;

    string BandText(GachaStepByDetails each, int index) =>
        index == Bands.Length - 1 ? $"{each.count}回目" : $"{1 + Bands.Take(index).Sum(before => before.count)}～{each.count}回目";
}
