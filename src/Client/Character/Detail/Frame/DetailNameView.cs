namespace VEM.Character;

/// <summary>The plate below a portrait: who she is, and the marks that characters and sisters have alike.</summary>
public sealed class DetailNameView : Component
{
    [FromTemplate]
    VEMTextLabel nickNameText = null!;

    [FromTemplate]
    VEMTextLabel nameText = null!;

    [FromTemplate]
    AttributeView attributeView = null!;

    [FromTemplate]
    RaceView raceView = null!;

    [FromTemplate]
    Image roleType = null!;

    /// <summary>From the first role on.</summary>
    [FromTemplate]
    Sprite[] roleSpriteList = [];

    [FromTemplate]
    TypePanelView typePanelView = null!;

    public void UpdateView(RosterEntry who, string nickName)
    {
        nickNameText.SetText(nickName);
        nameText.SetText(who.Name);
        attributeView.UpdateAttribute(who.Attribute);
        raceView.UpdateRace(who.Union);
        typePanelView.SetType(who.Role);
        roleType.Sprite = roleSpriteList.ElementAtOrDefault(who.Role - 1);
        roleType.Object.SetActive(roleType.Sprite is not null);
    }
}
