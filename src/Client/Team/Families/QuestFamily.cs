using System.Collections.Concurrent;
using System.Reflection;

namespace VEM.Team;

/// <summary>
/// Defines what differs between kinds of quests on the sortie screen and in the list of members. The defaults are those of the main quest.
/// Each other kind has a subclass in its own feature's folder, marked with a <see cref="QuestFamilyAttribute"/>.
/// </summary>
public abstract partial class QuestFamily(ActionPresenter owner, QuestRootModel root) : TeamPurpose(owner, root)
{
    static readonly ConcurrentDictionary<Assembly, Dictionary<QuestCategory, Type>> declared = [];

    protected QuestRootModel Root => root;

    public static QuestFamily Of(ActionPresenter owner, QuestRootModel root)
    {
        if (TutorialFamily.IsDue)
            return new TutorialFamily(owner, root);
        // Search the assembly that contains the event's data, because the class for the event is there too.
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

    /// <summary>The sub-screen to which the sortie screen's back button leads.</summary>
    protected virtual QuestSubPresenterType BackTarget => QuestSubPresenterType.MainStageList;

    /// <summary>The sub-screen to which the list of members returns.</summary>
    protected virtual QuestSubPresenterType BehindMembers => QuestSubPresenterType.TeamTop;

    /// <summary>Whether the details of enemies leave out their status, as in a damage challenge.</summary>
    public virtual bool HidesEnemyStatus => false;

    /// <summary>The tutorial's lesson on this screen; null if there is none.</summary>
    public virtual SortieLesson? Lesson => null;

    public override Task Enter() => Task.WhenAll(ScreenMusic.Play(QuestRootPresenter.Music), QuestScenery.Usual.Show());

    /// <summary>Shows the parts of the screen that only this kind of quest has. Called each time a stage is shown.</summary>
    public virtual Task ShowPanel(ISortie sortie) => Task.CompletedTask;

    /// <summary>Handles a press of a button that only this kind of quest has.</summary>
    /// <returns>Null if the button is one that all kinds of quests share.</returns>
    public virtual Task? Press(TeamTopButtonType button, ISortie sortie) => null;

    /// <summary>Subscribes to touches in the panel of this kind of quest, except presses of its buttons. Use <c>On</c> for this.</summary>
    public virtual void SubscribeTriggers(ISortie sortie) { }

    /// <summary>Called when the screen is open, and the player has read its tutorial pages.</summary>
    public virtual Task AfterOpen(ISortie sortie) => Task.CompletedTask;

    // Leaving ------------------------------------------------------------------------------------------------------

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

    /// <summary>Opens the sub-screen to which the back button leads, and ends the running action.</summary>
    public void GoBack()
    {
        root.BeforeSubPresenterType = QuestSubPresenterType.TeamTop;
        root.SetSubPresenterType(BackTarget);
    }
}
