namespace VEM.Widgets;

/// <summary>What can be pressed shrinks under the finger and springs back.</summary>
readonly struct PushMotion(SceneObject scene, float restScale, float seconds, float pressedPart = 0.9f)
{
    static MotionPlayer Motion => GameLoop.Current.Motion;

    float Pressed => restScale * pressedPart;

    public void Press(bool realTime)
    {
        Motion.Stop(scene);
        Move(scene.Place.LocalScale.X, Pressed, realTime);
    }

    /// <summary>Springs back from the whole way down, so that a short tap is seen as well.</summary>
    public void Release(bool realTime)
    {
        Motion.Stop(scene);
        scene.Place.LocalScale = new Vector3(Pressed);
        Move(Pressed, restScale, realTime);
    }

    /// <summary>Comes back from wherever it is.</summary>
    public void Leave(bool realTime)
    {
        Motion.Stop(scene);
        Move(scene.Place.LocalScale.X, restScale, realTime);
    }

    public void Rest()
    {
        Motion.Stop(scene);
        scene.Place.LocalScale = new Vector3(restScale);
    }

    void Move(float from, float to, bool realTime)
    {
        Place place = scene.Place;
        Motion.Play(scene, from, to, new TweenSettings(seconds, RealTime: realTime), scale => place.LocalScale = new Vector3(scale));
    }
}
