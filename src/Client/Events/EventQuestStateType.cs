namespace VEM.Events;

public enum EventQuestStateType
{
    None = 0,
    Progress = 1,
    End = 2,
}
