namespace VEM.Events;

public sealed class SoloRaidRankingListItemModel(SoloRaidRankingEntity player, int position = 0) : PlainListItemModel(position)
{
    public SoloRaidRankingEntity Player => player;
}
