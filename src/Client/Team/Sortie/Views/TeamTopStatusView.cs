namespace VEM.Team;

/// <summary>The back of a character's card: the face, the status values and the skills.</summary>
[FromTemplate]
public sealed class TeamTopStatusView : Component
{
    SpriteView face = null!;
    VEMTextLabel unitName = null!;
    VEMTextLabel nickName = null!;
    VEMTextLabel lv = null!;

    /// <summary>The values, by <see cref="TeamStatusType"/>.</summary>
    List<VEMTextLabel> texts = [];

    List<SkillIconView> skills = [];

    public void Show(UnitModel unit)
    {
        face.UpdateRender(unit.Picture.GetThumbPath(CharaThumbType.TALL_A)).Forget();
        unitName.SetText(unit.Name);
        nickName.SetText(unit.NickName);
        lv.SetText($"{unit.Status.Lv}");
        foreach (TeamStatusType type in Enum.GetValues<TeamStatusType>())
            texts[(int)type].SetText(unit.GetTotalStatusTypeText(type) + UnitOf(type));
        foreach (var (slot, icon) in skills.Index())
        {
            SkillModel? skill = unit.Skills[slot] is { Id: not 0 } known ? known : null;
            icon.Object.SetActive(skill is not null);
            if (skill is not null)
                icon.UpdateView(skill);
        }
    }

    static string UnitOf(TeamStatusType type) =>
        type switch
        {
            TeamStatusType.Wait => "<size=70%>CT</size>",
            TeamStatusType.Critical => "<size=70%>%</size>",
            _ => "",
        };
}
