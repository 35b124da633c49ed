using VEM.ContentBuilding.Cutins;

namespace VEM.ContentBuilding.Entrances;

/// <summary>A character before or after her transformation.</summary>
sealed record Form(string Name, Performer Performer, Form.Reel Films, bool IsArmed)
{
    /// <param name="Events">
    /// The events that the animations send the game, with their times in seconds. Shorter animations leave out the later ones.
    /// </param>
    public sealed record Reel(float Density, Dictionary<string, Shot> Shots, Dictionary<string, float> Events);

    public SkeletonPack Pack(Parts parts) => new($"tf_{Performer.Who.Id}_{Name}", () =>
        {
            var actor = new ActionFigure(Performer with { Transforms = false }, parts);
            if (!IsArmed)
                actor.Disarm();
            return new SkeletonSource(
                actor.Figure,
                Films.Shots.ToDictionary(shot => shot.Key, shot => Film(actor, shot.Value)),
                Films.Density
            );
        });

    AnimationRow Film(ActionFigure actor, Shot shot)
    {
        AnimationRow film = new Director(actor, shot).Film(isTransformed: false);
        return film with
        {
            Events = [.. Films.Events.Where(told => told.Value <= film.Duration).Select(told => new EventKey(told.Value, told.Key))],
        };
    }
}
