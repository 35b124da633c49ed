using System.Collections.Concurrent;
using System.Reflection;

namespace VEM.Team;

/// <summary>
/// All in which one family of quests differs from another on the sortie screen and in the list of members. It behaves like a
/// stage of the main quest; a family overrides what it does otherwise, in one file in its own feature's folder, and carries a
/// <see cref="QuestFamilyAttribute"/>.
/// </summary>
public abstract partial class QuestFamily(ActionPresenter owner, QuestRootModel root) : TeamPurpose(owner, root)
{
    static readonly ConcurrentDictionary<Assembly, Dictionary<QuestCategory, Type>> declared = [];

    protected QuestRootModel Root => root;

    public static QuestFamily Of(ActionPresenter owner, QuestRootModel root)
    {
        if (TutorialFamily.IsDue)
            return new TutorialFamily(owner, root);
        // An event's family is found beside its data.
        Type? own = root.EventDataModel is { } data ? Find(data.GetType().Assembly, root.QuestCategory) : null;
        Type family = own ?? Find(typeof(QuestFamily).Assembly, root.QuestCategory) ?? typeof(StagelessFamily);
        return Construct.New<QuestFamily>(family, owner, root);
    }

    static Type? Find(Assembly assembly, QuestCategory category) => declared.GetOrAdd(assembly, FamiliesIn).GetValueOrDefault(category);

    static Dictionary<QuestCategory, Type> FamiliesIn(Assembly assembly) =>
        (
            from type in assembly.GetTypes()
            where type.IsSubclassOf(typeof(QuestFamily))
            from serves in type.GetCustomAttributes<QuestFamilyAttribute>()
            select (serves.Category, type)
        ).ToDictionary();

    // The screen ---------------------------------------------------------------------------------------------------

    public override eTeamScreenType ScreenType => eTeamScreenType.NormalQuest;
    public virtual TeamTopLowerButtonType LowerRow => TeamTopLowerButtonType.Nomal;

    /// <summary>Where the sortie screen's back button leads.</summary>
    protected virtual QuestSubPresenterType BackTarget => QuestSubPresenterType.MainStageList;

    /// <summary>Where the list of members leads back to.</summary>
    protected virtual QuestSubPresenterType BehindMembers => QuestSubPresenterType.TeamTop;

    /// <summary>Whether enemies are shown as those of a damage challenge, without their status.</summary>
    public virtual bool HidesEnemyStatus => false;

    /// <summary>The lesson that leads the player through the screen, if any.</summary>
    public virtual SortieLesson? Lesson => null;

    public override Task Enter() => Task.WhenAll(ScreenMusic.Play(QuestRootPresenter.Music), QuestScenery.Usual.Show());

    /// <summary>Draws what only this family shows. It runs for each stage, after all else is drawn.</summary>
    public virtual Task ShowPanel(ISortie sortie) => Task.CompletedTask;

    /// <summary>What the family's own buttons do.</summary>
    /// <returns>Null for a button that is not its own.</returns>
    public virtual Task? Press(TeamTopButtonType button, ISortie sortie) => null;

    /// <summary>Ties what else can be touched in the family's panel, with <c>On</c>.</summary>
    public virtual void SubscribeTriggers(ISortie sortie) { }

    /// <summary>Runs when the screen stands open and the guide's pages have been read.</summary>
    public virtual Task AfterOpen(ISortie sortie) => Task.CompletedTask;

    // Ways out -----------------------------------------------------------------------------------------------------

    public override HistoryModel History() =>
        new(Presenter.Quest, root.WayBack() with { BackGroundType = BackGroundType.Quest, SelectTeamId = root.TeamId.Value });

    QuestSubPresenterType SubScreenOf(TeamPage page) =>
        page switch
        {
            TeamPage.Members => QuestSubPresenterType.SelectUnit,
            TeamPage.Sisters => QuestSubPresenterType.SelectSister,
            TeamPage.Detail => root.PageOf(DetailTab),
            TeamPage.SisterDetail => QuestSubPresenterType.SisterDetail,
            _ => BehindMembers,
        };

    public sealed override void Open(TeamPage page)
    {
        if (page is TeamPage.Detail or TeamPage.SisterDetail)
            root.BeforeSubPresenterType = root.Type.Value;
        root.SetSubPresenterType(SubScreenOf(page));
    }

    /// <summary>Leaves the sortie screen for the family's list; the running action ends.</summary>
    public void GoBack()
    {
        root.BeforeSubPresenterType = QuestSubPresenterType.TeamTop;
        root.SetSubPresenterType(BackTarget);
    }
}
