using VEM.ContentBuilding.Cutins;
using VEM.ContentBuilding.Enemies;
using VEM.ContentBuilding.Entrances;
using VEM.ContentBuilding.EventLooks;
using VEM.ContentBuilding.Inlays;
using VEM.ContentBuilding.Items;
using VEM.ContentBuilding.Posters;
using VEM.ContentBuilding.Raids;
using VEM.ContentBuilding.Sceneries;
using VEM.ContentBuilding.SmallFigures;
using VEM.ContentBuilding.Sounds;
using VEM.ContentBuilding.Stills;

namespace VEM.ContentBuilding;

public static class Kits
{
    /// <summary>Every kit, the slowest first.</summary>
    public static IReadOnlyList<IContentKit> All { get; } =
    [
        new PortraitKit(),
        new CutinKit(),
        new TitleCastKit(),
        new EntranceKit(),
        new PosterKit(),
        new StillKit(),
        new EventPictureKit(),
        new PanelKit(),
        new CastKit(),
        new SoundKit(),
        new SmallFigureKit(),
        new SceneryKit(),
        new EnemyKit(),
        new RaidKit(),
        new InlayKit(),
        new DisplayKit(),
        new ItemKit(),
        new SceneKit(),
        new EventTitleKit(),
        new BannerKit(),
        new PageKit(),
        new NoticeKit(),
        new SignKit(),
    ];
}
