namespace VEM.Team;

/// <summary>
/// Sets the category for which a <see cref="QuestFamily"/> is used. The family's constructor takes the owner and the quest scene's model.
/// </summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class QuestFamilyAttribute(QuestCategory category) : Attribute
{
    public QuestCategory Category => category;
}
