using System.Text.Json.Serialization;
using VEM.ContentBuilding.Enemies;
using VEM.ContentBuilding.Items;
using VEM.ContentBuilding.Stills;

namespace VEM.ContentBuilding.EventLooks;

/// <summary>Makes each recipe of <c>Recipes/Events</c> into an event's background, key visual, banners, logo and panels.</summary>
public sealed class EventPictureKit : IContentKit
{
    const string Sprites = $"{Tables.Bundles}/Sprites";

    static readonly JsonSerializerOptions options = new(JsonSerializerDefaults.Web)
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        RespectRequiredConstructorParameters = true,
    };

    public IEnumerable<ContentPiece> Pieces(string contentFolder)
    {
        var (painter, shelf) = (new StillPainter(contentFolder), new Shelf(contentFolder));
        Dictionary<int, EnemySource> enemies = EnemyKit.Sources(contentFolder).ToDictionary(enemy => enemy.Id);
        string frame = File.ReadAllText(Path.Combine(contentFolder, "Recipes", "Events", "Frame.svg"));
        return JsonSerializer
            .Deserialize<EventLook[]>(RecipeFolder.Read(contentFolder, "Events"), options)!
            .SelectMany(look =>
            {
                var (place, visual) = (Painting.Of(look.Background, painter), Painting.Of(look.KeyVisual, painter));
                return (IEnumerable<ContentPiece>)
                    [
                        place.As($"{Panels.Folder}/BG/HighQuality/event_bg_{look.Id}.png"),
                        .. look.ShowsKeyVisual
                            ? [visual.As($"{Sprites}/PictureBook/Still/event_{look.Id}.png")]
                            : Array.Empty<ContentPiece>(),
                        .. BannerKit.Pieces(look.Banner, shelf, visual.Picture, visual.Sources),
                        .. EventTitleKit.Pieces(look.Banner, shelf.Thing(look.Thing)),
                        Panels.Strip($"quest_panel_stageimg_{look.Id}", place, look.PanelTop),
                        .. look.HasGacha ? [place.As($"{Sprites}/Gacha/Bg/event_{look.Id}_back.png")] : Array.Empty<ContentPiece>(),
                        .. (look.Targets ?? []).Select(id => Panels.Bust($"stage_boss_{id}", enemies[id], "EnchantQuest")),
                        .. look.Boss == 0 ? [] : Challenge(look, place, enemies[look.Boss], frame),
                        .. look.Guerrilla == 0
                            ? Array.Empty<ContentPiece>()
                            : [Panels.Arrival(look.Id, Painting.Of(look.Arrival, painter))],
                        .. look.IsCollection ? Panels.Counted(look.Thing, shelf) : [],
                    ];
            });
    }

    static ContentPiece[] Challenge(EventLook look, Painting place, EnemySource boss, string frame)
    {
        string coloured = frame.Replace("{deep}", look.Colors[0]).Replace("{bright}", look.Colors[^1]);
        return
        [
            Panels.Strip($"stage_challenge_bg_{look.Id}", place, look.PanelTop),
            Panels.Frame($"stage_challenge_base_{look.Id}", coloured),
            Panels.Bust($"stage_challenge_boss_{look.Id}", boss),
            Panels.Bust($"quest_panel_bossimg_{look.Id}", boss),
        ];
    }
}
