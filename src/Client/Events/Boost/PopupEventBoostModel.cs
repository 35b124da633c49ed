using VEM.Rules.Battle;

namespace VEM.Events;

/// <summary>The choice of a boost. However the popup is closed, <see cref="BoostNum"/> is the answer.</summary>
/// <param name="cost">That of a battle without a boost.</param>
public sealed class PopupEventBoostModel(int boostNum, SortieCost cost) : ReadingPopupModel
{
    public int BoostNum { get; private set; } = boostNum;
    public SortieCost Cost => cost;

    public int BoostType
    {
        get => QuestEventBoostConvart.GetBoostType(BoostNum);
        set => BoostNum = QuestEventBoostConvart.GetMagn(value);
    }
}
