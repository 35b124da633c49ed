namespace VEM.Equipment;

/// <param name="candidates">The popup changes their choice; its opener puts that back unless the answer is yes.</param>
public sealed class PopupEquipResonanceCostSelectModel(EquipCandidates candidates, int needCount) : PopupQuestionModel
{
    public EquipCandidates Candidates => candidates;
    public int NeedCount => needCount;
}
