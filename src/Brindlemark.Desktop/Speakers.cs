namespace Brindlemark.Desktop;

/// <summary>Makes the mixer's voices heard: one device, and a stream for each voice with its gain and pitch.</summary>
internal sealed class Speakers : IDisposable
{
    private readonly SDL_AudioDeviceID device;
    private readonly List<Playback> playing = [];

    private Speakers(SDL_AudioDeviceID device)
    {
        this.device = device;
        Audio.OnVoiceStarted += Start;
    }

    /// <summary>None where there is no device: the game is then played in silence.</summary>
    public static unsafe Speakers? Open()
    {
        var device = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)
            ? SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null)
            : 0;
        if (device != 0)
            return new(device);
        Log.Warning($"Speakers(Open): no sound device, going on in silence: {SDL_GetError()}");
        return null;
    }

    public void Pause() => SDL_PauseAudioDevice(device);

    public void Resume() => SDL_ResumeAudioDevice(device);

    public void Update() => playing.RemoveAll(playback => !playback.Update(device));

    public void Dispose()
    {
        Audio.OnVoiceStarted -= Start;
        playing.ForEach(playback => playback.End());
        SDL_CloseAudioDevice(device);
    }

    private void Start(Voice voice)
    {
        var clip = voice.Clip;
        playing.Add(new(voice, clip.IsMade ? Task.FromResult(clip.GetSamples()) : Task.Run(clip.GetSamples)));
    }

    private sealed unsafe class Playback(Voice voice, Task<float[]> making)
    {
        private Task<float[]>? samples = making;
        private SDL_AudioStream* stream;

        /// <summary>Returns whether there is more to play.</summary>
        public bool Update(SDL_AudioDeviceID device)
        {
            if (samples is { IsCompleted: false })
                return !voice.IsStopped;
            var isNew = samples is not null;
            if (isNew)
                Fill(samples!.Result);
            if (stream is null || voice.IsStopped || SDL_GetAudioStreamQueued(stream) <= 0)
            {
                End();
                return false;
            }
            SDL_SetAudioStreamGain(stream, voice.Gain);
            SDL_SetAudioStreamFrequencyRatio(stream, Math.Clamp(voice.Source.Pitch, .05f, 8));
            if (isNew && !SDL_BindAudioStream(device, stream))
                End();
            return stream is not null;
        }

        public void End()
        {
            if (stream is not null)
                SDL_DestroyAudioStream(stream);
            stream = null;
        }

        private void Fill(float[] sound)
        {
            samples = null;
            var format = new SDL_AudioSpec
            {
                format = SDL_AudioFormat.SDL_AUDIO_F32LE, channels = 1, freq = SoundClip.SAMPLE_RATE,
            };
            stream = SDL_CreateAudioStream(&format, &format);
            if (stream is null || sound.Length == 0)
                return;
            fixed (float* first = sound)
                SDL_PutAudioStreamData(stream, (nint)first, sound.Length * sizeof(float));
            SDL_FlushAudioStream(stream);
        }
    }
}
