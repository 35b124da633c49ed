namespace VEM.Character;

/// <summary>The panel below a portrait, with the names and icons that characters and sisters have in common.</summary>
[FromTemplate]
public sealed class DetailNameView : Component
{
    VEMTextLabel nickNameText = null!;
    VEMTextLabel nameText = null!;
    AttributeView attributeView = null!;
    RaceView raceView = null!;
    Image roleType = null!;

    /// <summary>One icon for each role, starting with role 1.</summary>
    [FromTemplate]
    Sprite[] roleSpriteList = [];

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
