namespace VEM.Events;

public enum StoryBattleCostItemType
{
    Stamina = 0,
    Ticket = 1,
}
