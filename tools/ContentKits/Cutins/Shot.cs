namespace VEM.ContentBuilding.Cutins;

/// <summary>A keyframe. The figure moves smoothly to the next one, or cuts to it if the pose changes.</summary>
/// <param name="Act">Selects the pose.</param>
/// <param name="X">The distance of her face from the middle of the picture, in the direction of her attack.</param>
/// <param name="Done">The progress into the pose: 0 at the start of the swing, 1 in the pose, above 1 beyond it.</param>
/// <param name="Room">How much of the pose's shift for the weapon is applied, from 0 to 1.</param>
sealed record Beat(float At, Act Act, float X = 0, float Y = 0, float Zoom = 1, float Done = 1, float Trail = 0, float Room = 1);

/// <summary>The purpose of a pose.</summary>
enum Act
{
    Ready,
    Strike,
    Special,
    Victory,
}

/// <summary>An animation that all characters share.</summary>
/// <param name="Wind">How strongly hair and cloth stream behind her; <paramref name="Gusts"/>: how often they flutter.</param>
/// <param name="Wings">How far characters with wings spread them.</param>
sealed record Shot(IReadOnlyList<Beat> Beats, float Wind = 1, int Gusts = 2, float Wings = 1);
