using static VEM.Quest.QuestSubPresenterType;

namespace VEM.Quest;

// The details of the team's members, and a look at a character whom a stage gives.
public sealed partial class QuestRootModel : IDetailHost, IPreviewHost
{
    public DetailPreview Preview { get; private set; } = new(PreviewSource.QuestReward);

    public QuestSubPresenterType PageOf(CharaDetailTabType tab) => Detail + (int)tab;

    public void OpenPage(CharaDetailTabType tab) => SetSubPresenterType(PageOf(tab));

    public void LeaveDetail() =>
        SetSubPresenterType(BeforeSubPresenterType is TeamTop or SelectSister or SearchQuestTopList ? BeforeSubPresenterType : SelectUnit);

    /// <summary>Shows a character that the player may not own. Back from her, the opener finds the detail noted as the one before.</summary>
    public void OpenRewardDetail(int unitId)
    {
        QuestSubPresenterType opener = Type.Value;
        Preview = new(PreviewSource.QuestReward, unitId, Back: () =>
        {
            BeforeSubPresenterType = Detail;
            SetSubPresenterType(opener);
        });
        SetSubPresenterType(QuestSubPresenterType.RewardDetail);
    }

    static bool IsDetail(QuestSubPresenterType type) =>
        type is (>= Detail and <= Love) or SisterDetail or QuestSubPresenterType.RewardDetail;

    public override TextType GetCharaDetailScreenNameType() =>
        Type.Value switch
        {
            >= Detail and <= Love => TextType.CHARA_STATUS + (Type.Value - Detail),
            SisterDetail => TextType.SISTER_STATUS,
            _ => TextType.NONE,
        };
}
