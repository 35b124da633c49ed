namespace VEM.ContentBuilding.EventLooks;

/// <summary>What the rows of any event's stages can show: every enemy, and every battle ground.</summary>
public sealed class PanelKit : IContentKit
{
    const string Grounds = $"{Tables.Bundles}/Battle/BG/HighQuality/";

    /// <summary>A ground is seen about its horizon.</summary>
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
