namespace VEM.Quest;

// What a team has in a quest only: borrowed members, and a look at a character whom a stage gives.
public sealed partial class QuestRootModel
{
    TabModel? rewardTabs;

    /// <summary>How many sisters may be borrowed.</summary>
    public int SisterRentalLimitCount { get; set; }
    public bool IsUnlimitedSisterRental { get; set; }

    /// <summary>The place of the character who is lent.</summary>
    public int SelectRentalCharaIndex { get; set; }

    /// <summary>The character who is borrowed.</summary>
    public TeamCharaFriendData? RentalUnitData { get; private set; }

    /// <summary>Whether the detail page shows <see cref="RewardCharaId"/>, not a character of the player's.</summary>
    public bool IsRewardCharaDetail { get; set; }
    public int RewardCharaId { get; set; }

    /// <param name="unit">0 for nobody.</param>
    public void SetRentalUnitData(int unit, int friend, int index) => RentalUnitData = unit < 1 ? null : new(unit, friend, index);

    /// <summary>Gives the detail page a reward's two tabs; those of the player's own characters keep their selection.</summary>
    public void InitializeCharaDetailTab_Reward()
    {
        rewardTabs?.Dispose();
        CharaDetailTab = rewardTabs = TabModel.Of(["LV1", "★5最大育成"], selected: 0);
    }

    public override TextType GetCharaDetailScreenNameType() =>
        Type.Value switch
        {
            >= QuestSubPresenterType.Detail and <= QuestSubPresenterType.Love => TextType.CHARA_STATUS
                + (Type.Value - QuestSubPresenterType.Detail),
            QuestSubPresenterType.SisterDetail => TextType.SISTER_STATUS,
            _ => TextType.NONE,
        };
}
