namespace VEM.Character;

/// <summary>Skills to read about. Of those that are given, only EX and special skills are shown.</summary>
public sealed class PopupSkillDetailModel(IEnumerable<SkillModel> skills, string closeSe = Se.Cancel) : ReadingPopupModel(closeSe)
{
    public IReadOnlyList<SkillModel> Skills { get; } = [.. skills.Where(skill => skill.Type is SkillKind.Ex or SkillKind.Sp)];
}
