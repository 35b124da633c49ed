namespace VEM.Events;

/// <summary>Whose day it is in the camp quest.</summary>
public enum CampQuestType
{
    Humans = 0,
    Angel = 1,
    Devil = 2,
    All = 3,
}
