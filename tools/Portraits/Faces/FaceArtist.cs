/*
 * Adds the face, eyes, mouth and brows as separate named pieces on the head. The fringe's locks
 * are computed here too, since their shapes give the shadow on the skin, and one eye painter
 * serves both eyes, placed once mirrored and once plain.
 */
using SkiaSharp;

namespace VEM.ContentBuilding.Portraits;

static class FaceArtist
{
    public static void Draw(Draft d)
    {
        Tone skin = d.Skin;
        d.OnHead("face", s =>
        {
            using SKPath face = s.Mirrored("0,40 50,48 77,100 78,140 76,168 69,197 52,224 28,244 9,253 0,254.5");
            s.Fill(face, Sheet.Gradient(60, 254, skin.Light, skin.Base));
            s.Inside(face, () =>
            {
                // Fringe paints while it collects its shapes; this recording takes that paint and
                // is dropped, so no hair ends up in the face piece.
                using var scratch = new SKPictureRecorder();
                foreach (SKPath shadow in HairArtist.Fringe(new Sheet(scratch.BeginRecording(new SKRect(-500, -500, 500, 500)), d.Stance.Head), d))
                {
                    // Moved 3 sideways and 9 down, the shadow shows below the lock that throws it.
                    // The paths belong to this loop, which disposes them.
                    shadow.Transform(SKMatrix.CreateTranslation(3, 9));
                    s.Fill(shadow, skin.Shade);
                    shadow.Dispose();
                }
                s.Glow(-48, 208, 22, 13, SKColor.Parse("#ff8f8f").Alpha(0.5f));
                s.Glow(48, 208, 22, 13, SKColor.Parse("#ff8f8f").Alpha(0.5f));
            });
            // Drawn after the clipped part so that shadow and blush don't cover the line.
            s.Outline(face, skin.Line, 2f);
            s.Stroke("1,209 3.5,213", skin.Line.Alpha(0.8f), 2.2f, 0.4f, 0.3f);
        });
        var shape = EyeShape.Of(d.Who.Face.Eyes);
        SKColor eyeColor = SKColor.Parse(d.Who.Face.EyeColor), lash = Tone.Mix(d.Hair.Tone.Line, Tone.Ink, 0.5f);
        // The scale of -1 and the side of -1 belong together: changing one alone would turn gaze
        // and highlights the wrong way.
        d.OnHead("eye_r", s => new EyePainter(s.Placed(-40, 174, -1, 1), shape, eyeColor, lash, -1).Open());
        d.OnHead("eye_l", s => new EyePainter(s.Placed(40, 174), shape, eyeColor, lash, 1).Open());
        d.OnHead("mouth", s =>
        {
            using SKPath m = s.Closed("-12,228! -4,229.5 4,229.5 12,228! 7,237 0,240 -7,237");
            s.Fill(m, SKColor.Parse("#b5394a"));
            s.Inside(m, () => { using SKPath t = s.Closed("-9,243 -5,236 0,235 5,236 9,243"); s.Fill(t, SKColor.Parse("#ff8f8a")); });
            s.Stroke("-14,226.5 -4,229.5 4,229.5 14,226.5", SKColor.Parse("#7a2c3a"), 2.2f, 0.5f, 0.5f);
        });
        d.OnHead("brows", s =>
        {
            s.Stroke("-60,134 -42,126 -22,130", d.Hair.Tone.Line.Alpha(0.8f), 3.6f, 0.2f, 0.5f);
            s.Stroke("60,134 42,126 22,130", d.Hair.Tone.Line.Alpha(0.8f), 3.6f, 0.2f, 0.5f);
        });
    }
}
