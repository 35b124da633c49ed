namespace VEM.Events;

public enum StoryEventTab
{
    Normal = 0,
    Hard = 1,
    Boss = 2,
}
