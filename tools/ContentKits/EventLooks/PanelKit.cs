using VEM.ContentBuilding.Enemies;
using VEM.ContentBuilding.Items;
using VEM.ContentBuilding.Sceneries;

namespace VEM.ContentBuilding.EventLooks;

/// <summary>Makes the pictures that the rows of any event's stages can show: all enemies and all battle grounds.</summary>
public sealed class PanelKit : IContentKit
{
    const string Grounds = $"{Tables.Bundles}/Battle/BG/HighQuality/";

    /// <summary>The upper edge of the strip, which shows the area around the horizon.</summary>
    const float GroundTop = 150;

    public IEnumerable<ContentPiece> Pieces(string contentFolder) =>
        [
            .. EnemyKit.Sources(contentFolder).Select(enemy => Panels.Bust($"quest_panel_bossimg_{enemy.Id}", enemy)),
            .. from ground in new SceneryKit().Pieces(contentFolder)
            let name = Path.GetFileNameWithoutExtension(ground.Key)
            where ground.Key == $"{Grounds}{name}.png"
            select Panels.Strip($"quest_panel_stageimg_{name}", Painting.Of(ground), GroundTop),
        ];
}
