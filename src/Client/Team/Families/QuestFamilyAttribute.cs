namespace VEM.Team;

/// <summary>Names the category that a <see cref="QuestFamily"/> serves. Its constructor takes the owner and the quest scene's model.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class QuestFamilyAttribute(QuestCategory category) : Attribute
{
    public QuestCategory Category => category;
}
