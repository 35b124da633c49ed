namespace VEM.Events;

/// <summary>The race to which the day's camp quest belongs.</summary>
public enum CampQuestType
{
    Humans = 0,
    Angel = 1,
    Devil = 2,
    All = 3,
}
