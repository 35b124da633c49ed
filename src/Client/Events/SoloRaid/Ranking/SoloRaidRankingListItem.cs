namespace VEM.Events;

public sealed class SoloRaidRankingListItemModel(SoloRaidRankingEntity player, int position = 0) : PlainListItemModel(position)
{
    public SoloRaidRankingEntity Player => player;
}

/// <summary>The row of a player in the ranking. Only the icon can be touched.</summary>
[FromTemplate]
public sealed class SoloRaidRankingListItemView : ListItemViewBase<SoloRaidRankingListItemModel>
{
    SoloRaidRankPlate plate = null!;
    CommonIconView icon = null!;
    VEMTextLabel userRankText = null!;
    VEMTextLabel userNameText = null!;
    SoloRaidScoreSheet scores = null!;

    protected override void Draw(SoloRaidRankingListItemModel row)
    {
        SoloRaidRankingEntity player = row.Player;
        plate.UpdateView(player.rank, player.rank_text);
        icon.UpdatePlayer(ProfilePreviewIconModel.Of(player.profile_unit)).Forget();
        userRankText.SetText($"LV{player.user_rank}");
        userNameText.SetText(player.user_nm);
        scores.UpdateView(player.wave_list, $"{player.wave_list.Total()}");
    }
}
