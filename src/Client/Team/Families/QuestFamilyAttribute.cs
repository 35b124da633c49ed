namespace VEM.Team;

/// <summary>
/// Sets the category of quests for which a <see cref="QuestFamily"/> is used. The marked class needs a constructor that takes the owner and
/// the quest scene's model.
/// </summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class QuestFamilyAttribute(QuestCategory category) : Attribute
{
    public QuestCategory Category => category;
}
