namespace VEM.Events;

public enum StoryEventTopSelectButtonType
{
    Battle = 0,
    BossBattle = 1,
}

/// <summary>A panel in which the player chooses between a story event's battles and its bosses.</summary>
[FromTemplate]
public sealed class StoryEventSelectBattleView : Component
{
    ButtonWrapper[] battleBtn = [];
    EventItemIconAreaItemView ticket = null!;

    public ButtonWrapper this[StoryEventTopSelectButtonType type] => battleBtn[(int)type];

    public Observable<StoryEventTopSelectButtonType> OnClickBtn =>
        Enum.GetValues<StoryEventTopSelectButtonType>().Select(type => this[type].OnClick.Select(_ => type)).Merge();

    public void UpdateTicket(EventItemData held) => ticket.SetItem(held);
}
