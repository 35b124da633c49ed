using VEM.Assets;
using VEM.Engine;
using VEM.Profile;
using VEM.Rewards;
using VEM.Widgets;

namespace VEM.Harness;

/// <summary>
/// Shows data on the surrounding icon, for screenshots of templates: <c>&lt;IconSample sample="true" kind="Chara" .../&gt;</c>.
/// </summary>
public sealed class IconSample : Sample
{
    public ItemType Kind { get; set; } = ItemType.Item;

    /// <summary>The name of the picture's file, such as <c>item_0010001</c>; for a character or a sister only her id.</summary>
    public string Illust { get; set; } = "item_0010001";
    public int Rarity { get; set; } = 1;
    public bool Stars { get; set; }

    /// <summary>The number of an item, or the level of anything else.</summary>
    public string Count { get; set; } = "";
    public int Attribute { get; set; }
    public int Role { get; set; }
    public int Camp { get; set; }
    public int CoreLv { get; set; }

    /// <summary>For equipment: the number of the body part on which it is worn, and the number of its kind if it is a weapon.</summary>
    public int[] Equip { get; set; } = [0, 0];
    public string Condition { get; set; } = "";
    public string Frame { get; set; } = "";
    public string Time { get; set; } = "";
    public int Rental { get; set; }
    public bool Boss { get; set; }
    public bool Received { get; set; }
    public bool New { get; set; }
    public bool Notice { get; set; }
    public bool Up { get; set; }
    public bool Locked { get; set; }

    // The following values are only for tall icons.
    public string Chara { get; set; } = "";
    public string Nickname { get; set; } = "";

    protected override void Fill()
    {
        CommonIconView icon = Above<CommonIconView>();
        string path =
            icon is TallIconView
                ? $"Assets/AssetBundles/Sprites/Chara/Thumb_004/a/chara_{Illust}_1_1.png"
                : ItemModel.GetPath(Illust, (int)Kind, (int)ItemThumbType.L);
        icon.Initialize(CustomeEventType.Click);
        icon.UpdateIcon(path, 1, (int)Kind, Rarity, false).Forget();
        icon.UpdateCountText(Count.Length > 0 ? (int)Kind : 0, Count);
        icon.UpdateAttribute(Attribute);
        icon.UpdateEquipType(Equip[0], Equip[1]);
        icon.UpdateRoleImage(Role);
        icon.UpdateCampImage(Camp);
        icon.UpdateCoreLvIcon(CoreLv);
        icon.UpdateRarity(Stars ? Rarity : 0, Kind);
        icon.UpdateCondition(Condition).Forget();
        ShowMarks(icon);
    }

    void ShowMarks(CommonIconView icon)
    {
        icon.UpdateBossMark(Boss);
        icon.UpdateHasReceived(Received);
        icon.UpdateNewBadge(New);
        icon.UpdateNoticeBadge(Notice);
        icon.UpdateEventItemUp(Up ? 1 : 0);
        icon.UpdateRemainingTime(Time);
        icon.SetRentalMarkEnable(Rental > 0);
        icon.SetRentalLimitText(Rental);
        icon.UpdateInteractable(!Locked || icon is TallIconView);
        var frame = new IconFrameModel();
        frame.SetIllustId(Frame);
        frame.SetIsSkeleton(Frame.StartsWith("frame_1"));
        icon.UpdateIconFrameView(frame).Forget();
        if (icon is not TallIconView tall)
            return;
        tall.UpdateNameText(Chara);
        tall.UpdateNickNameText(Nickname);
        tall.UpdatePowerText(Count);
        tall.UpdateCountText("");
        tall.UpdateColorRate(Locked ? 0.5f : 1);
    }
}
