namespace VEM.ContentBuilding.Cutins;

/// <summary>One moment of an animation, which glides to the next, or cuts to it where the pose changes.</summary>
/// <param name="Act">Which of her poses she is in.</param>
/// <param name="X">Where her face is, from the middle of the picture in the direction of her attack.</param>
/// <param name="Done">How far she has come into the pose: 0 at the start of the swing, above 1 beyond it.</param>
/// <param name="Room">How much of the room that the pose asks for its weapon is given.</param>
sealed record Beat(float At, Act Act, float X = 0, float Y = 0, float Zoom = 1, float Done = 1, float Trail = 0, float Room = 1);

/// <summary>What a pose is for.</summary>
enum Act
{
    Ready,
    Strike,
    Special,
    Victory,
}

/// <summary>An animation that all characters share.</summary>
/// <param name="Wind">How strongly hair and cloth stream behind her; <paramref name="Gusts"/>: how often they flutter.</param>
/// <param name="Wings">How far those who have wings spread them.</param>
sealed record Shot(IReadOnlyList<Beat> Beats, float Wind = 1, int Gusts = 2, float Wings = 1);
